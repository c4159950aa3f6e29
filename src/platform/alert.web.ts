/** A message of the system's own that stays until the user has read it. */
export const showAlert = (title: string, message: string) => window.alert(`${title}\n\n${message}`);
