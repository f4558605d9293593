import { useScreenDialog } from '@/components/overlay/useScreenDialog';

/** Tells the rider what a form still lacks. */
export function useAlert(): (text: string) => void {
  const showDialog = useScreenDialog();
  return (content) =>
    showDialog({ content, buttons: [{ text: '确定', primary: true }], dismissible: true });
}
