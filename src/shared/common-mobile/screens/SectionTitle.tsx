import { BaseText } from '@/design-system'

export const SectionTitle = ({ children }: { children: string }) => (
  <BaseText role="heading" aria-level={2} size="size18" weight="medium">
    {children}
  </BaseText>
)
