/**
 * Loads the page again, if it can be had. Once the website has a new version, the files of the old
 * one are gone.
 */
export async function startAnew(): Promise<void> {
  const page = await fetch('/', { cache: 'no-store' }).catch(() => null);
  if (page?.ok) window.location.reload();
}
