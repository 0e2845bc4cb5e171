/** Base of the service facades: for each answer and push, the method of the request's name gets (facade, reply, code). */
export class BaseServer {
  className = "";
}
