/** One page of a list. `cursor` asks for the next page, and is empty on the last page. */
export const pageAfter = <T extends { id?: unknown }>(list: readonly T[], first: number, after?: string | null) => {
  // The cursor holds the position and the id of the last row that was sent. If the position has changed since then, the
  // id still finds the row.
  const [place = '', last] = (after ?? '').split(/ (.*)/);
  const found = list.findIndex(({ id }) => String(id) === last);
  const start = found < 0 ? Number(place) - (last ? 1 : 0) : found + 1;
  const end = start + first;
  return { collection: list.slice(start, end), cursor: end < list.length ? `${end} ${list[end - 1]!.id}` : '' };
};

interface PageRequest {
  page?: number | null;
  per_page?: number | null;
}

/** One page of a list by its number. The first page is 1. `pagination` says how many pages there are. */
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
