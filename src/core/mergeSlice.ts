import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/**
 * Most slices hold one record that writers update field by field: fields of the payload replace those of the
 * same name, nested records included, and an absent payload changes nothing.
 */
export const merge = <S extends object>(state: S, { payload }: PayloadAction<Partial<S> | undefined>): S =>
  payload ? { ...state, ...payload } : state;

/** A slice under `reducerPath` whose only action, `change`, merges. Slices with rules of their own use createSlice. */
export const mergeSlice = <S extends object>(reducerPath: string, name: string, initialState: S) =>
  createSlice({
    name,
    reducerPath,
    initialState,
    reducers: { change: (state, action: PayloadAction<Partial<S> | undefined>) => merge(state as S, action) as never },
    selectors: { all: (state) => state as S },
  });
