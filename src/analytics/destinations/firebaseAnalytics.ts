import { asText, type Parameters } from '@/analytics/parameters';
import { analyticsServices } from '@/platform/vendors/analyticsServices';

export const logEvent = (name: string, parameters: Parameters) => analyticsServices.firebase.logEvent(name, parameters);

const longestName = 24;
const keptOfLongerNames = 23;

export const setUserProperties = (attributes: Parameters) => {
  for (const [attribute, value] of Object.entries(attributes)) {
    const name = attribute.replaceAll(' ', '_');
    const kept = name.length > longestName ? name.slice(0, keptOfLongerNames) : name;
    if (kept) analyticsServices.firebase.setUserProperty(kept, asText(value));
  }
};
