import { Text } from '@/design-system'
import { useT } from '../typed'
import { InlineLink } from './InlineLink'

/** Stands where a result shows that only a person can still put right. Give the letter its first words. */
export function MistakeLink({ onWrite }: { onWrite(): void }) {
  const t = useT()
  return (
    <Text color="grey700">{t.rich('commonMobile:mistake', { link: <InlineLink onPress={onWrite} /> })}</Text>
  )
}
