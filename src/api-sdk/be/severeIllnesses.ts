import { useApiQuery } from '../core/cache/queries'
import { useApiSdk } from '../core/CommonApiSdkProvider'
import { query, url, type Id } from '../core/endpoints'
import { QueryKeyTag } from './keys'
import {
  journalSevereIllnessShape,
  severeIllnessShape,
  type JournalSevereIllness,
  type SevereIllness,
} from './records/severeIllness'

export const useUserSevereIllnessesQuery = query(() => ({
  key: [QueryKeyTag.ProfileApi, 'useUserSevereIllnessesQuery'],
  get: url<JournalSevereIllness[]>`/severe_illnesses`,
  shape: [journalSevereIllnessShape],
}))

export const useUserSevereIllnessQuery = query((severeIllnessId: Id) => ({
  key: ['useUserSevereIllnessQuery', { severeIllnessId }],
  get: url<SevereIllness>`/severe_illnesses/${severeIllnessId}`,
  shape: severeIllnessShape,
  mayBeWithdrawn: true,
}))

/** The local address of the blank form. The file doesn't outlast the app's run, so the address isn't saved. */
export function useSevereIllnessesDeclarationTemplateQuery(locale: string) {
  const { rawApi } = useApiSdk()
  return useApiQuery(
    ['useSevereIllnessesDeclarationTemplateQuery', { locale }],
    () => rawApi.fileDownload('/severe_illnesses/template', { queryParams: { locale } }, 'pdf'),
    { shape: 'string', saved: false },
  )
}
