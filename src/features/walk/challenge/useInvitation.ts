import { useState } from 'react'
import { useT } from '../typed'
import { useCompanyName } from './useCompanyName'

/** Why to bring a colleague, in words that change from one visit to the next. */
export function useInvitation(milestoneName: string | undefined) {
  const t = useT()
  const companyName = useCompanyName()
  const [draw] = useState(() => Math.floor(Math.random() * 5))
  switch (draw) {
    case 1:
      return milestoneName
        ? t('walkingChallenge:collectiveChallenge.cards.invite.title2', { milestoneName })
        : t('walkingChallenge:collectiveChallenge.cards.invite.title1')
    case 2:
      return t('walkingChallenge:collectiveChallenge.cards.invite.title3', { companyName })
    case 3:
      return t('walkingChallenge:collectiveChallenge.cards.invite.title4', { companyName })
    case 4:
      return t('walkingChallenge:collectiveChallenge.cards.invite.title5', { companyName })
    default:
      return t('walkingChallenge:collectiveChallenge.cards.invite.title1')
  }
}
