import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import type { ProgramPresentation } from '@/api-sdk/content/programs'
import { Box, Card, Icon, PressArea, Screen, screenHorizontalPadding, TextNext } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { HealthProgramScreenContainer } from '../../frame/HealthProgramScreenContainer'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useT } from '../../typed'

interface Props {
  program: FullHealthProgram
  /** Without one, only the way back is there. */
  presentation: ProgramPresentation | null
  renderStartSurveyButton(button: { onPress(): void }): ReactNode
  onStartSurvey(): void
  onPlayVideo(): void
}

export function HealthProgramPresentationView({
  program,
  presentation,
  renderStartSurveyButton,
  onStartSurvey,
  onPlayVideo,
}: Props) {
  const t = useT()
  const { video, videoPreviewPicture, testimonial, title } = presentation ?? {}
  return (
    <HealthProgramScreenContainer program={program} themeState="presentation">
      <Screen.Nav leftItem={<Screen.BackButton />} title={title} />
      {presentation && (
        <>
          <Screen.ScrollView>
            <Screen.Title title={title} />
            <Screen.Wrapper gap={6}>
              {video && (
                <VideoPreview
                  picture={videoPreviewPicture}
                  label={t('healthProgram:presentation.playVideo', { title: video.title })}
                  onPress={onPlayVideo}
                />
              )}
              {testimonial && (
                <Card>
                  <TextNext color="$grey800">
                    {t('healthProgram:survey.quotation', { words: testimonial.content })}
                  </TextNext>
                  <TextNext size="size14" color="$grey700" sx={{ marginTop: '$px8' }}>
                    {testimonial.author}
                  </TextNext>
                </Card>
              )}
            </Screen.Wrapper>
          </Screen.ScrollView>
          <Screen.FixedActionArea noShadow backgroundColor="transparent">
            {renderStartSurveyButton({ onPress: onStartSurvey })}
          </Screen.FixedActionArea>
        </>
      )}
    </HealthProgramScreenContainer>
  )
}

interface VideoPreviewProps {
  picture: ProgramPresentation['videoPreviewPicture'] | undefined
  label: string
  onPress(): void
}

const RATIO = 16 / 9
const MAX_HEIGHT = 320

function VideoPreview({ picture, label, onPress }: VideoPreviewProps) {
  const width = useWindowDimensions().width - 2 * screenHorizontalPadding
  const height = Math.min(width / RATIO, MAX_HEIGHT)
  return (
    <PressArea
      aria-label={label}
      onPress={onPress}
      sx={{
        height,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: '$px16',
        overflow: 'hidden',
        backgroundColor: 'action50',
        pressStyle: { opacity: 0.8 },
      }}
    >
      {picture && (
        <DatoImage image={picture} width={width} height={height} style={{ position: 'absolute' }} />
      )}
      <Box
        sx={{
          width: 64,
          height: 64,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: 24,
          backgroundColor: 'white',
          shadowPreset: 'sm',
        }}
      >
        <Icon visual="Play" size="size32" color="action" />
      </Box>
    </PressArea>
  )
}
