// Made before the work begins: what the tasks tell analytics says, too, whether the device is offline.
import '../connectivity/networkStore';
import { createStartUpTasks } from './createStartUpTasks';
import { MultiTaskListener } from './multiTaskListener';
import type { Task, TaskListener } from './task';

export type StartUpTask = Pick<Task, 'run' | 'stepCount'>;

type Report = (listener: TaskListener) => void;

/** All tasks as one that runs already. Whoever runs it joins it, and hears of its steps from the first one on. */
export function beginTasks(tasks: readonly StartUpTask[]): StartUpTask & { readonly end: Promise<void> } {
  const reports: Report[] = [];
  let joined: TaskListener | undefined;
  const tell = (report: Report) => {
    reports.push(report);
    if (joined) {
      report(joined);
    }
  };
  const end = new MultiTaskListener(
    tasks,
    () => tell((listener) => listener.onNextStep()),
    () => tell((listener) => listener.onComplete()),
    (error) => tell((listener) => listener.onFailure(error)),
  ).start();
  return {
    end,
    stepCount: () => tasks.reduce((count, task) => count + task.stepCount(), 0),
    run(listener) {
      joined = listener;
      if (listener) {
        for (const report of reports) {
          report(listener);
        }
      }
      return end;
    },
  };
}

let begun: StartUpTask | undefined;
let endedAt: number | undefined;

/** For a start that has work to do before there is a splash screen to show how it gets on. */
export async function beginStartUp(): Promise<void> {
  const work = beginTasks(createStartUpTasks());
  begun = work;
  await work.end;
  endedAt = performance.now();
}

/** What the splash screen runs. */
export const getStartUpTasks = (): readonly StartUpTask[] => (begun ? [begun] : createStartUpTasks());

/** For how long the work that began before the splash screen has been done. */
export const getTimeSinceStartUp = (): number => (endedAt === undefined ? 0 : performance.now() - endedAt);
