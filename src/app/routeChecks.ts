/**
 * Features that may open something by themselves when the user reaches a page, in the order in
 * which they are asked.
 */
const checks: ((routeName: string) => void)[] = [];

export function checkRoute(routeName: string): void {
  checks.forEach((check) => check(routeName));
}
