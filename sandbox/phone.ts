/** What the app may ask the system for. `denied` means that it may still ask, `blocked` that it may not. */
export interface Permission {
  status: string;
  /** What the traveller answers to the system's question. */
  answer: string;
}

/** Something that comes to the app from outside: an opened push message, a resolved advertising link. */
export interface Delivery {
  kind: string;
  content: Record<string, unknown>;
}

/** What a phone brings along and a browser lacks. */
export class Phone {
  readonly permissions: Record<string, Permission> = {
    notifications: { status: 'denied', answer: 'granted' },
    tracking: { status: 'unavailable', answer: 'granted' },
  };
  private deliveries: Delivery[] = [];

  ask(name: string): string {
    const permission = this.permissions[name];
    if (permission.status === 'denied') {
      permission.status = permission.answer;
    }
    return permission.status;
  }

  deliver(delivery: Delivery): void {
    this.deliveries.push(delivery);
  }

  /** What the app doesn't listen to yet waits for it. */
  take(kinds: readonly string[]): Delivery[] {
    const taken = this.deliveries.filter(({ kind }) => kinds.includes(kind));
    this.deliveries = this.deliveries.filter((delivery) => !taken.includes(delivery));
    return taken;
  }
}
