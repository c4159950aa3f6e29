export interface Point {
  latitude: number;
  longitude: number;
}

export interface Position extends Point {
  /** In metres; null when the device doesn't tell. */
  accuracy: number | null;
}

export interface PositionRequest {
  /** Milliseconds. */
  timeout: number;
  /** How old a position may be that the device knows already, in milliseconds. */
  maximumAge: number;
}

/** Why a place could not be told. The first three are numbered as browsers do. */
export const locationFaults = { denied: 1, unavailable: 2, timedOut: 3, servicesOff: 5 } as const;

export class LocationError extends Error {
  constructor(readonly code: number) {
    super(`No position: ${Object.entries(locationFaults).find(([, known]) => known === code)?.[0] ?? code}`);
  }
}
