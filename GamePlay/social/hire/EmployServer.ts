/*
 * Passes pushes about hiring on to the EmployModel method of the same name; it keeps nothing
 * itself and ignores the first argument.
 */
import { BaseServer } from "#main/BaseServer";
import { getModel } from "#main/ModelManager";
import type { S_EmployeeChange, S_EmployerChange } from "#proto/gen/messages";

export class EmployServer extends BaseServer {
  NotifyEmployerChange(_: unknown, push: S_EmployerChange): void {
    getModel("EmployModel").NotifyEmployerChange(push);
  }
  NotifyEmployeeChange(_: unknown, push: S_EmployeeChange): void {
    getModel("EmployModel").NotifyEmployeeChange(push);
  }
}
