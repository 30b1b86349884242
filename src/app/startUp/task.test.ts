import { MultiTaskListener } from './multiTaskListener';
import { beginTasks } from './startUpWork';
import { NetworkRelatedTask, SequentialTask, Task, type TaskStep } from './task';

const errorMonitoring = { recordError: jest.fn(async () => undefined) };
const done: TaskStep = async () => undefined;
const failing: TaskStep = async () => {
  throw new Error('broken');
};
const later = (step: TaskStep) => () => new Promise((resolve) => setTimeout(resolve, 5)).then(step);

const withSteps = <T extends Task>(task: T, ...steps: TaskStep[]): T => Object.assign(task, { steps });
const together = (...steps: TaskStep[]) => withSteps(new Task(errorMonitoring), ...steps);
const inOrder = (...steps: TaskStep[]) => withSteps(new SequentialTask(errorMonitoring), ...steps);

function listen() {
  const heard: string[] = [];
  const hear = (event: string) => () => void heard.push(event);
  return { heard, onNextStep: hear('step'), onComplete: hear('complete'), onFailure: hear('failure') };
}

beforeEach(() => jest.clearAllMocks());

test('steps that run together go on when one of them fails, and the task never completes', async () => {
  const listener = listen();
  await together(failing, later(done)).run(listener);
  expect(listener.heard).toEqual(['failure']);
  expect(errorMonitoring.recordError).toHaveBeenCalledWith(new Error('broken'), 'Task.run');
  await later(later(done))();
  expect(listener.heard).toEqual(['failure', 'step']);
});

test('steps in order stop at the failing one', async () => {
  const listener = listen();
  const third = jest.fn(done);
  await inOrder(later(done), failing, third).run(listener);
  expect(listener.heard).toEqual(['step', 'failure']);
  expect(third).not.toHaveBeenCalled();
  expect(errorMonitoring.recordError).toHaveBeenCalledTimes(1);
});

test('network work waits for a connection, is done once, and counts as done either way', async () => {
  let isOnline = false;
  const step = jest.fn(failing);
  const task = withSteps(
    new NetworkRelatedTask({ hasNetworkConnection: () => isOnline }, errorMonitoring),
    step,
    done,
  );
  const run = async () => {
    const listener = listen();
    await task.run(listener);
    return listener.heard;
  };

  expect(await run()).toEqual(['step', 'step', 'complete']);
  expect(step).not.toHaveBeenCalled();
  isOnline = true;
  expect(await run()).toContain('failure');
  expect(await run()).toEqual(['step', 'step', 'complete']);
  expect(step).toHaveBeenCalledTimes(1);
});

test('a failed task doesn’t stop the next ones, but the whole is then not complete', async () => {
  const callbacks = [jest.fn(), jest.fn(), jest.fn()] as const;
  const [onStep, onComplete, onFailure] = callbacks;

  await new MultiTaskListener([together(done), together(failing), inOrder(done, done)], ...callbacks).start();
  expect(onStep).toHaveBeenCalledTimes(3);
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(onComplete).not.toHaveBeenCalled();

  const sequence = new MultiTaskListener([together(done), inOrder(done)], ...callbacks);
  await sequence.start();
  await sequence.start();
  expect(onComplete).toHaveBeenCalledTimes(2);
});

test('who joins work that has begun hears of every step once, and of its end', async () => {
  const second = jest.fn(later(done));
  const work = beginTasks([inOrder(done, done), inOrder(second), together(failing)]);
  await new Promise((resolve) => setTimeout(resolve, 1));
  const listener = listen();
  const end = work.run(listener);
  expect(listener.heard).toEqual(['step', 'step']);
  await end;
  expect(listener.heard).toEqual(['step', 'step', 'step', 'failure']);
  expect(second).toHaveBeenCalledTimes(1);
  expect(work.stepCount()).toBe(4);
});
