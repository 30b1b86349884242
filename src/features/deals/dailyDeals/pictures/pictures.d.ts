/** A picture that comes with the app. */
declare module '*.webp' {
  export default 0 as number;
}
