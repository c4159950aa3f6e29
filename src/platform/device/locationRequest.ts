export interface Point {
  latitude: number;
  longitude: number;
}

export interface Position extends Point {
  /** In metres; null if the device doesn't report it. */
  accuracy: number | null;
}

export interface PositionRequest {
  /** In milliseconds. */
  timeout: number;
  /** In milliseconds. If the device knows a position that isn't older than this, it doesn't look for a new one. */
  maximumAge: number;
}

/** Why there is no position. The first three numbers are the ones that browsers use. */
export const locationFaults = { denied: 1, unavailable: 2, timedOut: 3, servicesOff: 5 } as const;

export class LocationError extends Error {
  constructor(readonly code: number) {
    super(`No position: ${Object.entries(locationFaults).find(([, known]) => known === code)?.[0] ?? code}`);
  }
}
