import { appState } from './appState'
import { audioPlayer } from './audioPlayer'
import { saveWav } from './saveWav'
import { VOICE_SAMPLE_RATE } from './wav'

/** A local WAV file. Whoever asked for it deletes it. */
export interface VoiceRecording {
  uri: string
  seconds: number
}

export interface Take {
  /** Frees the microphone. */
  stop(): Promise<VoiceRecording>
  /** Frees the microphone and keeps nothing. */
  cancel(): void
}

export interface VoiceRecorder {
  /**
   * Asks for the microphone, and gives nothing when it is refused. With `orSilence`, a machine that has none records
   * silence.
   */
  record(options?: { orSilence?: boolean }): Promise<Take | undefined>
  /** Gives the function that stops the replay. */
  play(uri: string, onEnd: () => void): Promise<() => void>
}

export const voiceRecorder: VoiceRecorder = {
  async record() {
    const { AudioModule, requestRecordingPermissionsAsync } = await import('expo-audio')
    if (!(await requestRecordingPermissionsAsync()).granted) return undefined

    // Raw samples, since Android's file recorder writes no WAV.
    const stream = new AudioModule.AudioStream({
      sampleRate: VOICE_SAMPLE_RATE,
      channels: 1,
      encoding: 'int16',
    })
    const chunks: Int16Array[] = []
    let sampleRate = VOICE_SAMPLE_RATE
    const subscription = stream.addListener('audioStreamBuffer', (buffer) => {
      chunks.push(new Int16Array(buffer.data.slice(0)))
      sampleRate = buffer.sampleRate
    })
    // An iPhone would go on recording in the background, and Android would record silence.
    const stopWatching = appState.onChange((state) => {
      if (state === 'background') stream.stop()
      if (state !== 'active') return
      // An iPhone that rang has silenced the stream, which still takes itself for running and wouldn't start.
      if (stream.isStreaming) stream.stop()
      stream.start().catch(() => {})
    })
    function cancel() {
      stopWatching()
      subscription.remove()
      stream.stop()
      stream.release()
    }
    await stream.start().catch((error) => {
      cancel()
      throw error
    })
    return {
      cancel,
      async stop() {
        cancel()
        return saveWav(chunks, sampleRate)
      },
    }
  },

  async play(uri, onEnd) {
    const audio = await audioPlayer.load(uri, () => {}, { onEnd, onSilenced: onEnd })
    await audio.play()
    return audio.release
  },
}
