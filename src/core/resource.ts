/** A value that is loaded from elsewhere, as stores keep it. A transition gives a new record. */
export class Resource<T> {
  constructor(
    readonly data: T | undefined = undefined,
    readonly isLoading: boolean = false,
    readonly error: unknown = undefined,
  ) {}

  reset(): Resource<T> {
    return new Resource<T>();
  }

  load(clear = false): Resource<T> {
    return new Resource<T>(clear ? undefined : this.data, true);
  }

  partial(data: T): Resource<T> {
    return new Resource<T>(data, this.isLoading, this.error);
  }

  success(data: T): Resource<T> {
    return new Resource<T>(data);
  }

  failure(error: unknown, clear = false): Resource<T> {
    return new Resource<T>(clear ? undefined : this.data, false, error);
  }

  isReady(): boolean {
    return !this.isLoading && !this.hasError() && Boolean(this.data);
  }

  hasData(): boolean {
    return this.data !== undefined;
  }

  /** Null clears an error, as leaving it out does; 0 and the empty text are errors. */
  hasError(): boolean {
    return this.error !== undefined && this.error !== null;
  }
}
