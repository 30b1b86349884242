import type { LocalNetworkUtility } from '../../core/services/device/localNetworkUtility';
import type { ErrorMonitoring } from '../../core/services/errorMonitoring/errorMonitoringApi';

export type TaskStep = () => Promise<unknown>;

/** Learns how a task gets on. */
export type TaskListener = {
  onNextStep: () => void;
  onComplete: () => void;
  onFailure: (error: unknown) => void;
};

/** A part of the start-up work. Its steps run together; a failing one ends the task, not the others. */
export class Task {
  protected steps: readonly TaskStep[] = [];

  constructor(protected readonly errorMonitoring: Pick<ErrorMonitoring, 'recordError'>) {}

  stepCount(): number {
    return this.steps.length;
  }

  /** Never fails: the listener learns of a failure, and it is recorded. */
  async run(listener?: TaskListener): Promise<void> {
    try {
      await this.runSteps(async (step) => {
        await step();
        listener?.onNextStep();
      });
    } catch (error) {
      void this.errorMonitoring.recordError(error, 'Task.run');
      listener?.onFailure(error);
      return;
    }
    listener?.onComplete();
  }

  protected async runSteps(runStep: (step: TaskStep) => Promise<void>): Promise<void> {
    await Promise.all(this.steps.map(runStep));
  }
}

/** Its steps run one after another, and none after a failing one. */
export class SequentialTask extends Task {
  protected override async runSteps(runStep: (step: TaskStep) => Promise<void>): Promise<void> {
    for (const step of this.steps) {
      await runStep(step);
    }
  }
}

/** Does its work once per process, and only online. Otherwise it just counts its steps as done. */
export class NetworkRelatedTask extends Task {
  protected initialised = false;

  constructor(
    protected readonly networkUtility: Pick<LocalNetworkUtility, 'hasNetworkConnection'>,
    errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  ) {
    super(errorMonitoring);
  }

  override async run(listener?: TaskListener): Promise<void> {
    if (this.initialised || !this.networkUtility.hasNetworkConnection()) {
      for (const _ of this.steps) {
        listener?.onNextStep();
      }
      listener?.onComplete();
      return;
    }
    await super.run(listener);
    this.initialised = true;
  }
}
