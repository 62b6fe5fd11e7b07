const PLAIN_LOCAL_PART = /^[^<>()[\]\\.,;:@"\s]+(?:\.[^<>()[\]\\.,;:@"\s]+)*$/;
const QUOTED_LOCAL_PART = /^".+"$/;
const DOMAIN = /^(?:\[(?:\d{1,3}\.){3}\d{1,3}\]|(?:[A-Za-z\d-]+\.)+[A-Za-z]{2,})$/;

export function validateEmail(email: string | null | undefined): boolean {
  const at = email?.lastIndexOf('@') ?? -1;
  if (!email || at < 0) return false;
  const localPart = email.slice(0, at);
  return (
    (PLAIN_LOCAL_PART.test(localPart) || QUOTED_LOCAL_PART.test(localPart)) &&
    DOMAIN.test(email.slice(at + 1))
  );
}

/** Whether an account has a usable e-mail address and, if any, a name of three letters or more. */
export const validateProfileDetails = (user: {
  name?: string | null;
  email?: string | null;
}): boolean =>
  validateEmail(user.email) && !(typeof user.name === 'string' && user.name.length < 3);
