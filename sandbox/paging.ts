/** One page of a list, with the cursor that the next one is asked by: empty at the end. */
export const pageAfter = <T>(list: readonly T[], first: number, after?: string | null) => {
  const start = Number(after || 0);
  const end = start + first;
  return { collection: list.slice(start, end), cursor: end < list.length ? String(end) : '' };
};

interface PageRequest {
  page?: number | null;
  per_page?: number | null;
}

/** One page of a list by its number, from 1, with what its owner needs to ask for others. */
export const numberedPage = <T>(list: readonly T[], asked: PageRequest) => {
  const page = asked.page || 1;
  const per_page = asked.per_page || 10;
  const page_count = Math.ceil(list.length / per_page);
  return {
    entries: list.slice((page - 1) * per_page, page * per_page),
    pagination: {
      total: list.length,
      per_page,
      page_count,
      current_page: page,
      has_previous_page: page > 1,
      has_next_page: page < page_count,
    },
  };
};
