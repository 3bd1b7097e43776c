/*
 * Turns appreciations into a list of rows with translated texts, keyed by category, so a category
 * may occur only once, and prefixes each colour with `$` to make it a design token.
 */
import { VStack } from '@/design-system'
import { useSurveyTexts } from '../survey/lifestyleSurvey'
import type { Appreciation } from '../survey/results'
import { LineItem } from './LineItem'

export function AppreciationItems({ appreciations }: { appreciations: readonly Appreciation[] }) {
  const textOf = useSurveyTexts()
  return (
    <VStack role="list" gap="$px8">
      {appreciations.map(({ category, emoji, name, items, color }) => (
        <LineItem
          key={category}
          icon={emoji}
          name={textOf(name)}
          items={items.map(textOf)}
          color={`$${color}`}
        />
      ))}
    </VStack>
  )
}
