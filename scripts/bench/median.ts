export const median = (values: readonly number[]) => [...values].sort((one, other) => one - other)[values.length >> 1]!;
