import type { ComponentType } from 'react'

/** A region of text, in the pixels of its picture. */
export interface TextBlock {
  text: string
  frame: { x: number; y: number; width: number; height: number }
}

export interface TextCameraProps {
  framesPerSecond: number
  onBlocks(blocks: TextBlock[]): void
  /** There is no camera, or another app holds it. */
  onUnavailable(): void
}

/** Reads text on the device: no picture leaves it. The kits load at the first use. */
export interface TextRecognition {
  /** The camera fills its parent, and runs for as long as it is mounted. Ask for the permission first. */
  loadCamera(): Promise<{ TextCamera: ComponentType<TextCameraProps> }>
  readPicture(uri: string): Promise<TextBlock[]>
}

export const textRecognition: TextRecognition | null = {
  loadCamera: () => import('./TextCamera'),
  readPicture: async (uri) => (await import('./TextCamera')).readPicture(uri),
}
