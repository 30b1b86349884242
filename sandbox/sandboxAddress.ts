/** Paths below which the sandbox plays the company's hosts: "https://HOST/path" is "/~/HOST/path" here. */
const HOSTS_PATH = '/~/';

/** Where the sandbox answers for an address of the company. Leave out the address for any host. */
export function onThisMachine(address = 'https://:host'): string {
  return address.replace('https://', HOSTS_PATH);
}

/** Path of a call behind its host; nothing when it isn't one to the company's hosts. */
export function pathBehindHost(path: string): string | undefined {
  if (!path.startsWith(HOSTS_PATH)) {
    return undefined;
  }
  const end = path.indexOf('/', HOSTS_PATH.length);
  return end < 0 ? '/' : path.slice(end);
}
