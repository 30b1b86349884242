import { useEffect, useEffectEvent, useState } from 'react';
import { MultiTaskListener } from '../startUp/multiTaskListener';
import type { Task } from '../startUp/task';

/**
 * Runs the tasks once and counts their finished steps. `onFailure` is called for each task that fails, and
 * `onComplete` only when none has. Gives the steps done and the steps in all.
 */
export function useProgressLoading(
  tasks: readonly Task[],
  onComplete: () => void,
  onFailure: (error: unknown) => void,
): [currentStep: number, stepsCount: number] {
  const [currentStep, setCurrentStep] = useState(0);
  const [stepsCount] = useState(() => tasks.reduce((count, task) => count + task.stepCount(), 0));
  const handleComplete = useEffectEvent(onComplete);
  const handleFailure = useEffectEvent(onFailure);
  const start = useEffectEvent(() => {
    const countStep = () => setCurrentStep((step) => step + 1);
    void new MultiTaskListener(tasks, countStep, handleComplete, handleFailure).start();
  });

  useEffect(() => start(), []);

  return [currentStep, stepsCount];
}
