/**
 * A request that isn't sent again for a parcel while it is out: whoever asks meanwhile, on another screen too, shares its
 * outcome.
 */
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
