/** Whether this device shows notifications. Asks nobody. */
export async function isPushAllowed(): Promise<boolean> {
  try {
    const { getPermissionsAsync } = await import('expo-notifications');
    return (await getPermissionsAsync()).status === 'granted';
  } catch {
    return false;
  }
}
