import type { ContentImage } from '@/api-sdk/content/values'
import { DatoImage } from '@/shared/health-content/DatoImage'

/** The picture that stands for a space, whole and without a blurred one before it. */
export const SpaceIcon = ({ icon, size }: { icon: ContentImage; size: number }) => (
  <DatoImage image={icon} width={size} height={size} contentFit="contain" showBlurHash={false} />
)
