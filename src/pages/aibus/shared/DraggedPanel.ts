import { Animated, PanResponder, type PanResponderGestureState } from 'react-native';

import { Observed } from '@/utils/Observed';

interface Rules {
  low: number;
  high: number;
  /** Whether a finger that has come this far drags the panel. */
  claims: (move: PanResponderGestureState) => boolean;
  /** Where it goes when it is let go exactly halfway. */
  halfway: 'low' | 'high';
}

export function opensAt(height: number, { low, high, halfway }: Omit<Rules, 'claims'>): boolean {
  const middle = (low + high) / 2;
  return height === middle ? halfway === 'high' : height > middle;
}

/** A height that follows the finger without drawing anything anew, and rests low or high. */
export class DraggedPanel extends Observed<{ isOpen: boolean; isMoving: boolean }> {
  readonly height: Animated.Value;
  /** For what the rider drags it by. */
  readonly handlers;
  private start = 0;

  constructor(private readonly rules: Rules) {
    super({ isOpen: false, isMoving: false });
    this.height = new Animated.Value(rules.low);
    const heightAt = ({ dy }: PanResponderGestureState) =>
      Math.min(rules.high, Math.max(rules.low, this.start - dy));
    const letGo = (_: unknown, move: PanResponderGestureState) =>
      this.moveTo(opensAt(heightAt(move), rules));

    this.handlers = PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, move) => rules.claims(move),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        this.height.stopAnimation((height) => (this.start = height));
        this.set({ isMoving: true });
      },
      onPanResponderMove: (_, move) => this.height.setValue(heightAt(move)),
      onPanResponderRelease: letGo,
      onPanResponderTerminate: letGo,
    }).panHandlers;
  }

  /** For riders who can't drag. */
  toggle = (): void => this.moveTo(!this.current().isOpen);

  private moveTo(isOpen: boolean): void {
    const toValue = isOpen ? this.rules.high : this.rules.low;
    this.set({ isMoving: true });
    Animated.spring(this.height, {
      toValue,
      bounciness: 0,
      speed: 20,
      restDisplacementThreshold: 1,
      restSpeedThreshold: 20,
      useNativeDriver: false,
    }).start(({ finished }) => finished && this.set({ isOpen, isMoving: false }));
  }
}
