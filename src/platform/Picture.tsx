export interface PictureProps {
  address: string;
  priority?: 'low' | 'normal' | 'high';
  onLoad?: () => void;
}

/** Loads a failed picture once more. If that fails too, hides it. */
function retryOrHide(image: HTMLImageElement, address: string) {
  if (image.dataset.retried) {
    image.style.visibility = 'hidden';
  } else {
    image.dataset.retried = 'yes';
    image.src = address;
  }
}

const PRIORITIES = {low: 'low', normal: 'auto', high: 'high'} as const;

/** A picture from the web that fills its container. Screen readers skip it. */
export const Picture = ({address, onLoad, priority = 'normal'}: PictureProps) => (
  <img
    alt=""
    decoding="async"
    draggable={false}
    fetchPriority={PRIORITIES[priority]}
    key={address}
    loading={priority === 'high' ? undefined : 'lazy'}
    onError={({currentTarget}) => retryOrHide(currentTarget, address)}
    onLoad={onLoad}
    src={address}
    style={{position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover'}}
  />
);
