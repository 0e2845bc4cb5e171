/**
 * Base of the service facades. The player's data in an answer or push go to the models; then the facade's own method of the
 * request's name gets (facade, reply, code), if there is one.
 */
export class BaseServer {
  className = "";
  /** Whether the models get the data. */
  keeps = (_method: string, _code: number): boolean => true;
}
