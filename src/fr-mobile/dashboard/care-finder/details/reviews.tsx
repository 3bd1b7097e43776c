import { useState } from 'react'
import type { HealthProfessional, PlaceOfPractice } from '@/api-sdk/fr/records/healthProfessional'
import {
  BottomSheet,
  Emoji,
  HeadingNext,
  HStack,
  ListDivider,
  ParagraphNext,
  PressArea,
  Tag,
  Text,
  VStack,
} from '@/design-system'
import { useT } from '../../../typed'
import { RecommendedBadge } from './RecommendedBadge'
import { transformHpTraits } from './reviewTraits'

export function RecommendedDoctorLabel({ healthProfessional }: { healthProfessional: HealthProfessional }) {
  const t = useT()
  const [isExplained, setIsExplained] = useState(false)
  return (
    <>
      <PressArea
        sx={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: '$px8',
          minHeight: 32,
          pressStyle: { opacity: 0.6 },
        }}
        onPress={() => setIsExplained(true)}
      >
        <RecommendedBadge />
        <Text size="size14" weight="medium" color="action500" sx={{ flexShrink: 1 }}>
          {t('app:doctorDetailsScreen.recommendedByMembers', {
            context: healthProfessional.gender === 'F' ? 'F' : 'M',
          })}
        </Text>
      </PressArea>
      <HealthProfessionalRecommendedInfoModal isVisible={isExplained} onClose={() => setIsExplained(false)} />
    </>
  )
}

function HealthProfessionalRecommendedInfoModal({
  isVisible,
  onClose,
}: {
  isVisible: boolean
  onClose: () => void
}) {
  const t = useT()
  const title = t('app:healthProfessionalRecommendedInfoModal.header.main')
  return (
    <BottomSheet.Modal visible={isVisible} label={title} closeButton="close" onClose={onClose}>
      <VStack gap="$px8">
        <Emoji visual="EmojiconRecommendedDoctor" size="size40" />
        <HeadingNext level="h2" size="sm">
          {title}
        </HeadingNext>
        <ParagraphNext>{t('app:healthProfessionalRecommendedInfoModal.body.paragraph.first')}</ParagraphNext>
        <HeadingNext level="h3" size="xs">
          {t('app:healthProfessionalRecommendedInfoModal.header.secondary')}
        </HeadingNext>
        <ParagraphNext>{t('app:healthProfessionalRecommendedInfoModal.body.paragraph.second')}</ParagraphNext>
      </VStack>
    </BottomSheet.Modal>
  )
}

export function HealthProfessionalReviewTraits({
  gender,
  review,
}: Pick<HealthProfessional, 'gender'> & Pick<PlaceOfPractice, 'review'>) {
  const t = useT()
  if (!review?.traits) return null
  const counts = Object.values(review.traits)
  return (
    <>
      <ListDivider title={t('app:healthProfessionalReviewTraits.header')} />
      <HStack gap="$px8" sx={{ flexWrap: 'wrap', marginBottom: '$px12' }}>
        {transformHpTraits({ gender, traits: Object.keys(review.traits) }, t).map((trait, index) => (
          <Tag key={index} color="action">{`${trait} (${counts[index]})`}</Tag>
        ))}
      </HStack>
    </>
  )
}
