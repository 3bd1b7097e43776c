import type { EyewearFrame } from '@/api-sdk/fr/glasses'
import { useEyewearUserEligibilityQuery } from '@/api-sdk/fr/eyewear'
import { Button, HStack, Screen, VStack } from '@/design-system'
import { useHasLargeLetters } from '@/design-system/typography/useHasLargeLetters'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useGrownUps } from '../../../../shopping/glasses/useGrownUps'
import { useT } from '../../../../typed'
import { useTracked } from '../../useTracked'
import { mayAGrownUpOrder } from '../checkout/steps'
import { EyewearEligibilityInfo } from '../eligibility/EyewearEligibilityInfo'
import { RestockAlert } from './RestockAlert'
import { useGlassesFamily } from '../../../../shopping/glasses/useGlassesFamily'

interface Props {
  frame: EyewearFrame
  /** Then the member’s own right to glasses doesn’t matter. */
  forKid: boolean
  /** Left out where the frame can’t be tried on. */
  onTryOn?(): void
  onCheckout(): void
}

/** The ways to try a frame on and to order it, and what stands in the way. */
export function Footer({ frame, forKid, onTryOn, onCheckout }: Props) {
  const t = useT()
  const tracked = useTracked()
  const eligibility = useEyewearUserEligibilityQuery({ enabled: !forKid })
  const family = useGlassesFamily({ enabled: !forKid })
  const { household, grownUpIds } = useGrownUps()
  const maySelf = forKid || eligibility.data?.canSubmitOrder === true
  // Whoever has used their allowance can still order for their partner, or for a child who wears such frames.
  const mayOrder = maySelf || (family.data && grownUpIds ? mayAGrownUpOrder(family.data, grownUpIds) : false)
  const isSoldOut = frame.status === 'out_of_stock'
  const isStacked = useHasLargeLetters()
  const Buttons = isStacked ? VStack : HStack
  const share = isStacked ? undefined : { flex: 1 }

  function obstacle() {
    if (mayOrder && isSoldOut) return <RestockAlert frame={frame} />
    if (maySelf) return null
    const isUnknown = [eligibility, family, household].some(({ data, error }) => !data && error)
    if (mayOrder || !isUnknown) return <EyewearEligibilityInfo />
    return (
      <IncompleteNotice
        message={t('eyewear:product.eligibilityNotLoaded')}
        onRetry={() => Promise.all([eligibility, family, household].map(({ refetch }) => refetch()))}
      />
    )
  }

  return (
    <Screen.FixedActionArea>
      <VStack gap="$px8">
        <Buttons gap="$px8">
          {onTryOn && (
            <Button
              variant="secondary"
              icon="VideoOn"
              onPress={tracked('eyewear_try_on', onTryOn, { content: frame.code })}
              sx={share}
            >
              {t('eyewear:product.tryThemOn')}
            </Button>
          )}
          <Button disabled={!mayOrder || isSoldOut} onPress={onCheckout} sx={share}>
            {t(
              mayOrder && isSoldOut
                ? 'eyewear:product.outOfStockFrameButton'
                : 'eyewear:product.orderFrameButton',
            )}
          </Button>
        </Buttons>
        {obstacle()}
      </VStack>
    </Screen.FixedActionArea>
  )
}
