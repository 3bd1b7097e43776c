import { files } from './files'
import type { Take, VoiceRecorder } from './voiceRecorder'
import { saveWav } from './saveWav'
import { VOICE_SAMPLE_RATE } from './wav'

/** The browser records in a format of its own. Decoding it also brings it to our rate. */
async function toSamples(recorded: Blob) {
  const decoder = new OfflineAudioContext(1, 1, VOICE_SAMPLE_RATE)
  // A take that was stopped at once holds nothing to decode.
  const sound = await decoder.decodeAudioData(await recorded.arrayBuffer()).catch(() => undefined)
  return Int16Array.from(sound?.getChannelData(0) ?? [], (level) => Math.max(-1, Math.min(1, level)) * 0x7fff)
}

function recordSilence(): Take {
  const start = performance.now()
  return {
    cancel() {},
    stop() {
      const seconds = (performance.now() - start) / 1000
      return saveWav([new Int16Array(seconds * VOICE_SAMPLE_RATE)], VOICE_SAMPLE_RATE)
    },
  }
}

export const voiceRecorder: VoiceRecorder = {
  async record({ orSilence = false } = {}) {
    const microphone = await navigator.mediaDevices.getUserMedia({ audio: true }).catch((error: Error) => {
      if (error.name === 'NotFoundError' && orSilence) return 'missing'
      if (error.name !== 'NotAllowedError') throw error
    })
    if (!microphone) return undefined
    if (typeof microphone === 'string') return recordSilence()

    const recorder = new MediaRecorder(microphone)
    const recorded = new Promise<Blob>((resolve) => (recorder.ondataavailable = ({ data }) => resolve(data)))
    recorder.start()
    const cancel = () => {
      recorder.stop()
      for (const track of microphone.getTracks()) track.stop()
    }
    return {
      cancel,
      async stop() {
        cancel()
        return saveWav([await toSamples(await recorded)], VOICE_SAMPLE_RATE)
      },
    }
  },

  async play(uri, onEnd) {
    const audio = new Audio(await files.displayUri(uri))
    audio.onended = onEnd
    await audio.play()
    return () => audio.pause()
  },
}
