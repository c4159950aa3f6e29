export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}
