/** A small rule over one step of every request: when it applies, and what it does then. */
export type Interceptor<Subject, Outcome = void> = {
  shouldHandle(subject: Subject): boolean | Promise<boolean>;
  handle(subject: Subject): Promise<Outcome>;
};
