import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The billing account that was stored from here and whose mandate isn't signed yet. The server doesn't tell. */
export const unsignedMandate = createSlice({
  name: 'unsignedMandate',
  initialState: { ibanId: null as string | null },
  reducers: {
    setUnsignedIbanId: (_state, { payload }: PayloadAction<string | null>) => ({ ibanId: payload }),
  },
})

export const { setUnsignedIbanId } = unsignedMandate.actions
