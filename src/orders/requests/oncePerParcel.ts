/** Sends only one request at a time for each parcel. A second call gets the result of the first request. */
export const oncePerParcel = <Rest extends readonly unknown[], Outcome>(
  send: (id: string, ...rest: Rest) => Promise<Outcome>,
) => {
  const underWay = new Map<string, Promise<Outcome>>();
  return (id: string, ...rest: Rest) => {
    const outcome = underWay.get(id) ?? send(id, ...rest).finally(() => underWay.delete(id));
    underWay.set(id, outcome);
    return outcome;
  };
};
