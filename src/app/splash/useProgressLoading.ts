import { useEffect, useEffectEvent, useState } from 'react';
import { MultiTaskListener } from '../startUp/multiTaskListener';
import type { StartUpTask } from '../startUp/startUpWork';

/** To draw every single step would take a good part of the time of the steps themselves. */
const STEPS_AT_ONCE = 6;

/**
 * Runs the tasks once and counts their finished steps. `onFailure` is called for each task that fails, and
 * `onComplete` only when none has. Gives the steps done, a few at once, and the steps in all.
 */
export function useProgressLoading(
  tasks: readonly StartUpTask[],
  onComplete: () => void,
  onFailure: (error: unknown) => void,
): [currentStep: number, stepsCount: number] {
  const [currentStep, setCurrentStep] = useState(0);
  const [stepsCount] = useState(() => tasks.reduce((count, task) => count + task.stepCount(), 0));
  const handleComplete = useEffectEvent(onComplete);
  const handleFailure = useEffectEvent(onFailure);
  const start = useEffectEvent(() => {
    let stepsDone = 0;
    const countStep = () => {
      stepsDone += 1;
      if (stepsDone % STEPS_AT_ONCE === 0 || stepsDone === stepsCount) {
        setCurrentStep(stepsDone);
      }
    };
    void new MultiTaskListener(tasks, countStep, handleComplete, handleFailure).start();
  });

  useEffect(() => start(), []);

  return [currentStep, stepsCount];
}
