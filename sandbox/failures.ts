import { setTimeout as pause } from 'node:timers/promises';
import type { FastifyReply, FastifyRequest } from 'fastify';

/** What a call does instead of working, or before it does. */
export interface Failure {
  /** Milliseconds to wait. */
  delay?: number;
  /** Answer with this status. 0 cuts the connection. */
  status?: number;
  /** What such an answer says. */
  body?: unknown;
  /** How many calls it meets; all of them when left out. */
  times?: number;
}

export interface FailureRule extends Failure {
  id: number;
  /** Only calls of this method. */
  method?: string;
  /** The path behind the host, in which "*" stands for anything. */
  path: string;
}

export const FAILURE_HEADER = 'x-sandbox';

/** "delay=800;status=500;times=1". Anything else in it makes it another header with a count of its own. */
function readFailureHeader(header: string): Failure {
  const values = new Map(
    header.split(';').map((part) => {
      const [name, value] = part.split('=');
      return [name.trim(), value?.trim()];
    }),
  );
  const number = (name: string) => {
    const value = values.get(name);
    return value && /^\d+$/.test(value) ? Number(value) : undefined;
  };
  return { delay: number('delay'), status: number('status'), times: number('times') };
}

export class Failures {
  #rules: FailureRule[] = [];
  #nextId = 1;
  /** How often a header with a count was met, by header and call. */
  #met = new Map<string, number>();

  all(): readonly FailureRule[] {
    return this.#rules;
  }

  add(rule: Omit<FailureRule, 'id'>): FailureRule {
    const added = { ...rule, id: this.#nextId++ };
    this.#rules.push(added);
    return added;
  }

  remove(id: number): void {
    this.#rules = this.#rules.filter((rule) => rule.id !== id);
  }

  /** What this call has to suffer. Asking counts as meeting it. */
  meet(method: string, path: string, header: string | undefined): Failure | undefined {
    return (header ? this.#meetHeader(method, path, header) : undefined) ?? this.#meetRule(method, path);
  }

  #meetHeader(method: string, path: string, header: string): Failure | undefined {
    const failure = readFailureHeader(header);
    const call = `${method} ${path} ${header}`;
    const met = (this.#met.get(call) ?? 0) + 1;
    this.#met.set(call, met);
    return met > (failure.times ?? Number.POSITIVE_INFINITY) ? undefined : failure;
  }

  #meetRule(method: string, path: string): Failure | undefined {
    const rule = this.#rules.find(
      (candidate) => (candidate.method ?? method) === method && matches(candidate.path, path),
    );
    if (rule?.times !== undefined) {
      rule.times -= 1;
      if (rule.times <= 0) {
        this.remove(rule.id);
      }
    }
    return rule;
  }
}

function matches(pattern: string, path: string): boolean {
  const escaped = pattern.split('*').map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${escaped.join('.*')}$`).test(path);
}

/** Lets the call suffer. A call that only had to wait goes on as usual. */
export async function suffer(failure: Failure, request: FastifyRequest, reply: FastifyReply): Promise<void> {
  if (failure.delay) {
    await pause(failure.delay);
  }
  if (failure.status === 0) {
    reply.hijack();
    request.raw.socket.destroy();
  } else if (failure.status !== undefined) {
    await reply
      .code(failure.status)
      .send(failure.body ?? { error: `The sandbox was told to answer ${failure.status}` });
  }
}
