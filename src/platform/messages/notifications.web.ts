import type {
  NotificationChannel,
  NotificationContent,
  NotificationEvent,
  ShownNotification,
} from './notificationEvents';

const place = `position:fixed;top:calc(12px + env(safe-area-inset-top));left:50%;transform:translateX(-50%);
  z-index:2147483647;box-sizing:border-box;width:min(calc(100vw - 24px),440px);display:flex;border-radius:12px;
  border:1px solid #463F50;background:#231F29;color:#FFFFFF;font:13px/18px Poppins-Medium,sans-serif;`;
const button = 'border:0;background:none;color:inherit;font:inherit;cursor:pointer;padding:12px 16px;text-align:start;';
const shownFor = 8000;

const listeners = new Set<(event: NotificationEvent) => void>();
const notices = new Map<string, HTMLElement>();
let badgeCount = 0;
let last = 0;

const act = (type: NotificationEvent['type'], notification: ShownNotification) => {
  cancelNotification(notification.id);
  for (const listener of [...listeners]) listener({ type, notification });
};

const buttonWith = (content: (Node | string)[], label: string, onClick: () => void) => {
  const element = document.createElement('button');
  element.style.cssText = button;
  element.append(...content);
  element.setAttribute('aria-label', label);
  element.onclick = onClick;
  return element;
};

export const requestLocalNotificationPermission = async () => true;

export const createNotificationChannel = async ({ id }: NotificationChannel) => id;

/** The page shows the notification itself, at its top. The owner can press or close it. */
export const showNotification = async ({ title, body, data }: NotificationContent) => {
  const id = `notice-${++last}`;
  const notification = { id, data };
  const notice = document.createElement('div');
  notice.setAttribute('role', 'alert');
  notice.dataset.testid = 'notification';
  notice.style.cssText = place;
  const heading = document.createElement('strong');
  heading.textContent = `${title}\n`;
  const open = buttonWith([heading, body], `${title}. ${body}`, () => act('press', notification));
  open.style.cssText += 'flex:1;white-space:pre-line;';
  notice.append(
    open,
    buttonWith(['×'], 'Close', () => act('dismissed', notification)),
  );
  for (const earlier of notices.values()) earlier.remove();
  document.body.append(notice);
  notices.set(id, notice);
  setTimeout(() => notice.remove(), shownFor);
  return id;
};

export const cancelNotification = async (id: string) => {
  notices.get(id)?.remove();
  notices.delete(id);
};

export const getBadgeCount = async () => badgeCount;
export const setBadgeCount = async (count: number) => {
  badgeCount = Math.max(0, count);
};

/** Always undefined, because a page is opened by its URL and never by a notification. */
export const getInitialNotification = async (): Promise<ShownNotification | undefined> => undefined;

export const onNotificationEvent = (listener: (event: NotificationEvent) => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
