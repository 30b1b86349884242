/**
 * A frame of another site keeps only partitioned cookies. ".vantoro.example" becomes the part of the frame's host
 * that all of the brand's sites share.
 */
export function toFrameCookie(cookie: string, frameHost: string): string {
  const suffix = /\d+\.https?\.[^.]+\.(?:vantoro\.)?localhost/.exec(frameHost)?.[0];
  const kept = cookie
    .replace(/;\s*(?:samesite=[^;]*|secure|partitioned)(?=\s*(?:;|$))/gi, '')
    .replace(/(;\s*domain=)\.?([^;]+)/i, `$1$2.${suffix}`);
  return `${kept}; SameSite=None; Secure; Partitioned`;
}
