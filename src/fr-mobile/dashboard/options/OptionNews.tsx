import type { PolicyOptionContract } from '@/api-sdk/fr/records/policy'
import { Alert } from '@/design-system'
import { getOptionNews } from '../../policy/policyOptions'
import { useT } from '../../typed'

/** What is to come for the member's option. */
export function OptionNews({ option }: { option: PolicyOptionContract }) {
  const t = useT()
  const coming = getOptionNews(option)
  if (!coming) return null
  const optionNumber = option.upgrade?.optionNumber ?? option.optionNumber
  return (
    <Alert
      variant="informative"
      description={t(`app:heldOption.${coming.news}`, { optionNumber, on: coming.on })}
    />
  )
}
