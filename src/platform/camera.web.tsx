import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import type { CameraPermission, ViewfinderProps } from './camera'

export const hasFlash = false

const stop = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop())

// Async, because a page that isn't served securely has no `mediaDevices` at all.
const open = async (video: MediaTrackConstraints | true) => navigator.mediaDevices.getUserMedia({ video })

/** A missing camera is no refusal: the viewfinder reports it. */
export const requestCameraPermission = (): Promise<CameraPermission> =>
  open(true)
    .then(stop)
    .then(
      () => 'granted',
      (error: Error) => (error.name === 'NotAllowedError' ? 'denied' : 'granted'),
    )

export function Viewfinder({ ref, facing, onReady, onUnavailable }: ViewfinderProps) {
  const video = useRef<HTMLVideoElement>(null)
  const fail = useEffectEvent(onUnavailable)

  useEffect(() => {
    let isWanted = true
    const facingMode = facing === 'front' ? 'user' : 'environment'
    // Unasked, a browser films at 640 by 480: too little to read an invoice.
    const opening = open({ facingMode, width: { ideal: 2560 }, height: { ideal: 1920 } })
    opening.then(
      (stream) => isWanted && video.current && (video.current.srcObject = stream),
      () => isWanted && fail(),
    )
    return () => {
      isWanted = false
      opening.then(stop, () => {})
    }
  }, [facing])

  useImperativeHandle(ref, () => ({
    async takePicture() {
      if (!video.current?.videoWidth) throw new Error('The camera gave no picture')
      const canvas = new OffscreenCanvas(video.current.videoWidth, video.current.videoHeight)
      canvas.getContext('2d')?.drawImage(video.current, 0, 0)
      return URL.createObjectURL(await canvas.convertToBlob({ type: 'image/jpeg', quality: 0.95 }))
    },
  }))

  return (
    <video
      ref={video}
      aria-hidden
      autoPlay
      muted
      playsInline
      onPlaying={onReady}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' }}
    />
  )
}
