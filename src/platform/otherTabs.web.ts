/**
 * The tabs of a browser share what is stored. This one starts anew once another has stored a text
 * at `key` that doesn't suit what this one shows; null stands for a removed text.
 */
export function followOtherTabs(key: string, suits: (text: string | null) => boolean): void {
  window.addEventListener('storage', (change) => {
    // A change without a key has emptied everything.
    const isMeant = change.key === key || change.key === null;
    if (isMeant && !suits(change.newValue)) window.location.reload();
  });
}
