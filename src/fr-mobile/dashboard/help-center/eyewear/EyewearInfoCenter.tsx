import { VStack } from '@/design-system'
import { InfoCenterCTAs } from '../../service-buttons/InfoCenterCTAs'
import { EyewearInfoCenterStories } from './EyewearInfoCenterStories'

/** Above the articles on glasses: whom to ask, and what can be watched. */
export function EyewearInfoCenter({ showEyewearCTA = true }: { showEyewearCTA?: boolean }) {
  return (
    <VStack gap="$px8">
      <InfoCenterCTAs context="eyewear" showEyewearCTA={showEyewearCTA} showTalkToDietitianCTA={false} />
      <EyewearInfoCenterStories />
    </VStack>
  )
}
