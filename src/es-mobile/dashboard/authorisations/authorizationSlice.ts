import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AuthorizationState } from '@/api-sdk/es/authorizations'

export const EMPTY_REQUEST: AuthorizationState = {
  careAct: null,
  dependentId: null,
  files: [],
  medicalReportFiles: [],
  performer: null,
  hospital: null,
  hospitalizationDate: null,
  hospitalizationOvernightStay: null,
}

/** For what and whom a request is, and with which papers. */
const identityOf = ({ careAct, dependentId, files, medicalReportFiles }: AuthorizationState) =>
  [careAct?.kivoId, dependentId, ...[...files, ...medicalReportFiles].map(({ fileUri }) => fileUri)].join(' ')

/** It outlasts the flow, so that who leaves to look something up keeps their pages. It isn't saved. */
export const authorization = createSlice({
  name: 'authorization',
  initialState: EMPTY_REQUEST,
  reducers: {
    change: (held, { payload }: PayloadAction<Partial<AuthorizationState>>) => ({ ...held, ...payload }),
    /**
     * A request for another care act or person, begun while this one was on its way, stays, and so does one to which a
     * page was added. The person stays too: the form may have been opened again meanwhile, and what it sends next must
     * name them.
     */
    sent: (held, { payload }: PayloadAction<AuthorizationState>) =>
      identityOf(held) === identityOf(payload)
        ? { ...EMPTY_REQUEST, careAct: payload.careAct, dependentId: payload.dependentId }
        : held,
  },
})
