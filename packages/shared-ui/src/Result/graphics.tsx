import type { PropsWithChildren } from 'react'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

const Picture = ({ background, children }: PropsWithChildren<{ background: string }>) => (
  <Svg width={200} height={160} viewBox="0 0 200 160" fill="none" aria-hidden>
    <Circle cx={100} cy={80} r={76} fill={background} />
    {children}
  </Svg>
)

const star = (x: number, y: number, size: number) =>
  `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`

interface SuccessGraphicProps {
  primary: string
  background: string
  stars: string
}

/** A house with a tick on it, under stars. */
export const SuccessGraphic = ({ primary, background, stars }: SuccessGraphicProps) => (
  <Picture background={background}>
    <Path d="M100 44L148 82V124H52V82Z" fill={primary} stroke={primary} strokeWidth={10} strokeLinejoin="round" />
    <Path d="M80 95L95 110L121 82" stroke={stars} strokeWidth={9} strokeLinecap="round" strokeLinejoin="round" />
    <Path d={star(58, 46, 11) + star(142, 42, 14) + star(118, 22, 7)} fill={stars} />
  </Picture>
)

/** A sign that says to look out. */
export const WarningGraphic = ({ primary, background }: { primary: string; background: string }) => (
  <Picture background={background}>
    <Path d="M100 40L146 116H54Z" fill={primary} stroke={primary} strokeWidth={16} strokeLinejoin="round" />
    <Path d="M100 66V90" stroke={background} strokeWidth={9} strokeLinecap="round" />
    <Circle cx={100} cy={107} r={5.5} fill={background} />
  </Picture>
)

interface ErrorGraphicProps {
  primary: string
  secondary: string
  background: string
}

/** A plug that has come out of its socket. */
export const ErrorGraphic = ({ primary, secondary, background }: ErrorGraphicProps) => (
  <Picture background={background}>
    <Path d="M28 104C40 104 40 84 58 84M172 64C160 64 160 84 142 84" stroke={secondary} strokeWidth={7} />
    <Path d="M84 74H97M84 94H97" stroke={secondary} strokeWidth={6} strokeLinecap="round" />
    <Path d="M58 84A22 22 0 0 1 80 62H84V106H80A22 22 0 0 1 58 84Z" fill={primary} />
    <Path d="M142 84A22 22 0 0 0 120 62H112V106H120A22 22 0 0 0 142 84Z" fill={primary} />
    <Path d="M104 50V38M90 52L84 42M118 52L124 42" stroke={primary} strokeWidth={5} strokeLinecap="round" />
  </Picture>
)

interface KnowledgeGraphicProps extends ErrorGraphicProps {
  foreground: string
  accent: string
}

/** A light that goes on over an open book. */
export const KnowledgeGraphic = ({ primary, secondary, background, foreground, accent }: KnowledgeGraphicProps) => (
  <Picture background={background}>
    <Path
      d="M100 108C88 98 70 96 48 98V134C70 132 88 134 100 144C112 134 130 132 152 134V98C130 96 112 98 100 108Z"
      fill={foreground}
    />
    <Path
      d="M60 110C70 109 80 111 88 115M60 121C70 120 80 122 88 126"
      stroke={accent}
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Path
      d="M140 110C130 109 120 111 112 115M140 121C130 120 120 122 112 126"
      stroke={accent}
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Path d="M88 72C78 64 74 56 74 48A26 26 0 0 1 126 48C126 56 122 64 112 72V78H88Z" fill={primary} />
    <Rect x={88} y={82} width={24} height={6} rx={3} fill={secondary} />
    <Rect x={92} y={91} width={16} height={5} rx={2.5} fill={secondary} />
  </Picture>
)
