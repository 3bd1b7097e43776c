import type { AuthorizationState, CareAct } from '@/api-sdk/es/authorizations'
import type { DoctorSearchResult } from '@/api-sdk/es/doctorRecords'
import type { EsDependent } from '@/api-sdk/es/family'
import { EMPTY_REQUEST } from './authorizationSlice'

/** The answers belong to a care act: choosing it again keeps them, and choosing another drops them. */
export function afterCareAct(
  held: AuthorizationState,
  careAct: CareAct,
  family: readonly EsDependent[],
  mayLackSomebody = false,
) {
  const request = { ...(held.careAct?.kivoId === careAct.kivoId ? held : EMPTY_REQUEST), careAct }
  const [only, another] = family
  if (!careAct.needsAuthorization) return { request, next: 'NoAuthorizationNeeded' } as const
  if (!only || another || mayLackSomebody)
    return { request, next: 'AuthorizationDependentSelection' } as const
  return { request: withPerson(request, only.id), next: 'AuthorizationInformationForm' } as const
}

/** A prescription is one person's: whoever goes back and chooses another must not send it as theirs. */
export const withPerson = (held: AuthorizationState, dependentId: number): AuthorizationState =>
  held.dependentId === dependentId ? held : { ...held, dependentId, files: [], medicalReportFiles: [] }

export const isHospitalization = ({ careAct, hospital }: AuthorizationState) =>
  careAct?.scope === 'hospital' || (careAct?.scope === 'doubt' && !!hospital)

/** Picking a hospital for a care act that may need one turns the request into a stay. */
export const startsStay = ({ careAct }: AuthorizationState, item: DoctorSearchResult) =>
  careAct?.scope === 'doubt' && item.isHospital

export const canBeSent = ({ careAct, files, medicalReportFiles }: AuthorizationState) =>
  !!careAct && files.length > 0 && (!careAct.requiresMedicalReport || medicalReportFiles.length > 0)

/** What is missing doesn't keep the request from being sent. "No overnight stay" is an answer. */
export const lacksInformation = (request: AuthorizationState) =>
  isHospitalization(request)
    ? !request.hospital || !request.hospitalizationDate || request.hospitalizationOvernightStay === null
    : !request.performer

export function specialtyTagOf({ kivoId, specialty }: CareAct) {
  const [code, ...rest] = kivoId.split('-')
  return code && rest.length === 1 ? { code, name: specialty } : undefined
}
