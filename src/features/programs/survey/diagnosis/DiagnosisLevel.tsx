/*
 * Shows a diagnosis level as a picture, a title with an optional tag, and a description. Only the
 * picture depends on `isShown`; the words are there from the start.
 */
import type { SurveyDiagnosis } from '@/api-sdk/content/programJourney'
import { Box, MotionView, Screen, Tag, TextNext, type Monochrome } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { PersonalizedText } from '../../cards/PersonalizedText'
import type { FullHealthProgram } from '../../program/HealthProgram'

interface Props {
  program: FullHealthProgram
  level: SurveyDiagnosis['levels'][number]
  /** The character comes in once the page has. */
  isShown: boolean
}

/** What the member's answers tell, in words. */
export function DiagnosisLevel({ program, level, isShown }: Props) {
  const { title, tagText, tagColor, description, tumbitPicture } = level
  // The picture is drawn at half its pixel size, so 400 by 300 becomes 200 by 150.
  const [width, height] = [tumbitPicture.width / 2, tumbitPicture.height / 2]
  // Both postures list the same transforms in the same order, so that one can turn into the other.
  // Hidden, the picture keeps its room, and the text below doesn't jump when it appears.
  const posture = isShown
    ? { opacity: 1, transform: [{ translateY: 0 }, { rotate: '0deg' }] }
    : { opacity: 0, transform: [{ translateY: 10 }, { rotate: '-6deg' }] }
  // The tag needs both a text and a colour. Each line break in the description starts a new
  // paragraph, so an empty line makes an empty one.
  return (
    <>
      <Box sx={{ marginTop: -24, marginBottom: '$px16', alignItems: 'center', overflow: 'hidden' }}>
        <MotionView style={[{ transformOrigin: 'bottom', transitionDuration: 700 }, posture]}>
          <DatoImage image={tumbitPicture} width={width} height={height} showBlurHash={false} />
        </MotionView>
      </Box>
      <Screen.Title
        title={<PersonalizedText program={program}>{title}</PersonalizedText>}
        footer={
          tagText && tagColor ? (
            <Tag highContrast color={tagColor as Monochrome} style={{ marginTop: 8 }}>
              <PersonalizedText program={program}>{tagText}</PersonalizedText>
            </Tag>
          ) : null
        }
      />
      <Screen.Wrapper gap={2}>
        {description.split('\n').map((paragraph, index) => (
          <TextNext key={index}>
            <PersonalizedText program={program}>{paragraph}</PersonalizedText>
          </TextNext>
        ))}
      </Screen.Wrapper>
    </>
  )
}
