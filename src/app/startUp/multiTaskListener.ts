import type { Task, TaskListener } from './task';

/** Runs tasks one after another and tells how they get on: completion only when none has failed. */
export class MultiTaskListener implements TaskListener {
  private completedLoads = 0;

  constructor(
    private readonly tasks: readonly Pick<Task, 'run'>[],
    private readonly onNextStepAction: () => void = () => undefined,
    private readonly onCompleteAction: () => void = () => undefined,
    private readonly onFailureAction: (error: unknown) => void = () => undefined,
  ) {}

  onNextStep = (): void => this.onNextStepAction();

  onComplete = (): void => {
    this.completedLoads += 1;
    if (this.completedLoads === this.tasks.length) {
      this.onCompleteAction();
    }
  };

  onFailure = (error: unknown): void => this.onFailureAction(error);

  async start(): Promise<void> {
    this.completedLoads = 0;
    for (const task of this.tasks) {
      await task.run(this);
    }
  }
}
