import { LENGTH, RADIUS, ring, SIZE, track, type ProgressRingProps } from './progressRingShape';

/** A browser draws and moves it by itself, without the package that phones need. */
export function ProgressRing({ share }: ProgressRingProps) {
  const place = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, fill: 'none' };
  return (
    <svg aria-hidden width={SIZE} height={SIZE} style={{ transform: 'rotate(-90deg)' }}>
      <circle {...place} {...track} />
      <circle
        {...place}
        {...ring}
        strokeDashoffset={LENGTH * (1 - share)}
        style={{ transition: 'stroke-dashoffset 1s linear' }}
      />
    </svg>
  );
}
