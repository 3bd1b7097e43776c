import type { Key } from 'react'
import { CARE_ACT_STATUS_NOT_PROVEN_LEGIT, type MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { Li } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { paperFor, PROOF_OF_PAYMENT, type PaperType } from '../../../policy/claim/missingInfo'
import type { FrT, FrTextKey } from '../../../typed'

export const withProofOfPayment = (
  codes: readonly MissingInfo[],
  { publicStatus }: CareEventPublic,
): readonly PaperType[] =>
  publicStatus === CARE_ACT_STATUS_NOT_PROVEN_LEGIT ? [...codes, PROOF_OF_PAYMENT] : codes

function textOf(code: PaperType): FrTextKey | null | undefined {
  const paper = paperFor(code)
  if (paper === undefined)
    Logger.warn(`Cannot find item ${code} in CARE_EVENTS_MISSING_INFO, the list should be updated.`)
  return paper && `app:errorCTA.missingInfoItemToText.${paper.name}`
}

export function missingInfoItemToText(code: PaperType, key: Key, t: FrT) {
  const text = textOf(code)
  return text ? <Li key={key}>{t(text)}</Li> : null
}

/** Each paper once: several codes stand for the invoice. */
export const papersFor = (codes: readonly PaperType[], t: FrT) =>
  codes.flatMap((type, index) => {
    const text = textOf(type)
    const isFirst = codes.findIndex((code) => paperFor(code)?.name === paperFor(type)?.name) === index
    return text && isFirst ? { type, title: t(text) } : []
  })
