/** A bank's page names the order's page in its query, to lead back to it: only where the page itself lies counts. */
export const hasPath = (address: string, path: string): boolean => address.split(/[?#]/, 1)[0].includes(path);
