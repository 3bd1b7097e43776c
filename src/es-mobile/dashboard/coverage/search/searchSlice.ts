import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** What was typed outlasts the search screen. It can tell of an illness, so it is never saved. */
export const coverageSearch = createSlice({
  name: 'coverageSearch',
  initialState: { searchText: '' },
  reducers: { setSearchText: (_, { payload }: PayloadAction<string>) => ({ searchText: payload }) },
  selectors: { searchText: (state) => state.searchText },
})
