/*
 * Builds ComputerChip from the processor glyph that Phosphor calls Cpu.
 */
import { CpuIcon } from 'phosphor-react-native/src/icons/Cpu'
import { createIcon } from './createIcon'

export const ComputerChip = createIcon(CpuIcon)
