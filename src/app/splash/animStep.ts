/** How long the splash screen stays when the work is done, so that its bar can reach its end. */
export const ANIM_STEP_MS = 500;
